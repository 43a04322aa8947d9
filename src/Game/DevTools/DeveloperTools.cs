namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The one gate before the developers' panels and keys.</summary>
public sealed class DeveloperTools : Singleton<DeveloperTools>
{
    public const string Option = "dev";

    /// <summary>Screens show the ways into the developer panels, and developer keys act.</summary>
    public bool IsOn { get; private set; }

    private bool IsListening => IsOn && Input.Current.TextTarget is null;

    /// <summary>Opens the gate for the rest of this start of the program.</summary>
    public void SwitchOn()
    {
        if (!IsOn)
        {
            IsOn = true;
            var keys = new SceneObject(nameof(DeveloperKeys));
            keys.KeepAcrossScenes();
            keys.Add<DeveloperKeys>();
            keys.Add<CaptureSuperImage>();
        }
    }

    /// <summary>A letter that is typed into a field is no command.</summary>
    public bool WentDown(Key key) => IsListening && Input.Current.WentDown(key);

    public bool IsHeld(Key key) => IsListening && Input.Current.IsHeld(key);
}
