namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The cards that both sides have played, a round to a page.</summary>
[TemplatePath("PopWindow/BattleInfoWindow")]
public sealed class BattleInfoWindow : PopupWindow
{
    public BattleInfoWindow() => isOpaque = false;

    public LocalizedText TextBattleInfoTitle { get; set; } = null!;

    public SceneObject MyTurn { get; set; } = null!;

    public SceneObject OppoTurn { get; set; } = null!;

    /// <summary>A place in a row, with a card in it; the others are copies.</summary>
    public SceneObject Cell { get; set; } = null!;

    private static BattleData_BattleInfo BattleInfo => BattleDataCenter.Instance.BattleInfo;

    public void OnButtonUp() => RefreshWithNotes(BattleInfo.GetLastRound());

    public void OnButtonDown() => RefreshWithNotes(BattleInfo.GetNextRound());

    protected override void OnStarted() => RefreshWithNotes(BattleInfo.GetCurrentRound());

    // Paging past either end finds no round, and keeps the page.
    private void RefreshWithNotes(BattleStepData_Round? round)
    {
        if (round is not null)
        {
            TextBattleInfoTitle.SetTextByKey("UIBattleRoundTitle", round.RoundNum);
            Fill(MyTurn, round.playerAttackData);
            Fill(OppoTurn, round.enermyAttackData);
        }
    }

    private void Fill(SceneObject row, List<BattleStepData_CardAttack> played)
    {
        while (row.ChildCount > 0)
        {
            row.Child(0).DestroyNow();
        }

        played.ForEach(card => SpawnCard(row, card.cardID));
    }

    private void SpawnCard(SceneObject row, int cardId) => UIExtern.AddPrefabChild(row, Cell).GetBelow<CardItem>()!.ShowCard(cardId);
}
