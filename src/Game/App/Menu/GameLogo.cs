namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>On a picture: shows the name of the game in the player's script.</summary>
public sealed class GameLogo : Component, IInterfaceElement
{
    protected override void OnStarted()
    {
        bool isTraditional = LocalizationManager.Instance.userLanguage == SystemLanguage.ChineseTraditional;
        var picture = Object.GetOrAdd<Image>();
        picture.Sprite = SpriteSets.Current.Get("Logo", isTraditional ? "LogoTraditional" : "Logo");
        picture.Enabled = false;
        UIExtern.WhenUnpacked(Object, () => picture.Enabled = true);
    }
}
