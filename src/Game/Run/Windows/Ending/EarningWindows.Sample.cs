/*
 * Gives each of the three earning windows a notice with a fixed number: 25 meteors, 5 dark meteors
 * and 10 skin stamps.
 */
namespace Dusmere.Game;

internal sealed class UIShowPassMeteorSample : PromptSample<UIShowPassMeteor>
{
    protected override Prompt MakePrompt() => new MeteorsNotice(25);
}

internal sealed class UIShowPassDarkMeteorSample : PromptSample<UIShowPassDarkMeteor>
{
    protected override Prompt MakePrompt() => new DarkMeteorsNotice(5);
}

internal sealed class UIShowPassSkinSample : PromptSample<UIShowPassSkin>
{
    protected override Prompt MakePrompt() => new SkinStampsNotice(10);
}
