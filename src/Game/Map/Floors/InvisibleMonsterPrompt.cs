namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

/// <summary>A hidden monster shows itself, as a page of a story; the only way on is the fight.</summary>
public sealed class InvisibleMonsterPrompt(MonsterConfig monster, Action fight)
    : RandomEventBaseUIManager(InvisTitleKey, InvisStroyKey, "ambush", [new(ConfirmKey, "")])
{
    private const string InvisTitleKey = "EncounterInvisibleMonster";
    private const string InvisStroyKey = "EncounterInvisibleMonster_desc";
    private const string ConfirmKey = "EnterBattle";

    /// <summary>Its name fills the story.</summary>
    public MonsterConfig Monster => monster;

    protected override void StoryBoardOptionOnClick(int optionIndex) => fight();
}
