/*
 * Supplies five windows with example data. The bag relies on the sample hero's season and the
 * medicine window on a filled pool, while the three rune windows get prompts made from the keys of
 * the rune table.
 */
namespace Dusmere.Game;

using System.Linq;

internal sealed class UIGetLevelRuneSample : WindowSample<UIGetLevelRune>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => SampleHero.Season();
}

internal sealed class UIRemoveMedicinePanelSample : WindowSample<UIRemoveMedicinePanel>
{
    /// <summary>
    /// SelectPool has no setter, so the ids are added to the list that the window already owns.
    /// </summary>
    protected override void Fill(UIRemoveMedicinePanel window) => window.SelectPool.AddRange(UIGetMedicineShowSample.Medicines);
}

internal sealed class UIRuneThreeSample : PromptSample<UIRuneThree>
{
    protected override Prompt MakePrompt() => new RuneOfThreePrompt(Tables.GetRuneConfig()!.Keys);
}

internal sealed class UISlectRuneSample : PromptSample<UISlectRune>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    /// <summary>
    /// The keys are copied into a new list because the prompt removes what it draws; the pool
    /// shrinks by up to three, the table stays whole.
    /// </summary>
    protected override Prompt MakePrompt() => new RunePoolPrompt([.. Tables.GetRuneConfig()!.Keys]);
}

internal sealed class UISelectRuneAwardSample : PromptSample<UISelectRuneAward>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    /// <summary>
    /// The callback is empty, so taking one of the nine runes grants nothing.
    /// </summary>
    protected override Prompt MakePrompt() => new RuneAwardPrompt(Tables.GetRuneConfig()!.Keys.Take(9), static _ => { });
}
