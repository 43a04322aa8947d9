namespace Dusmere.Game;

internal sealed class UISeverPanelSample : WindowSample<UISeverPanel>
{
    protected override void Prepare()
    {
        var contacts = ConfigureManager.Instance.defaultConfig;
        contacts.ContactBlog = "https://storyteller.example/notes";
        contacts.ContactForum = "https://storyteller.example/campfire";
    }
}
