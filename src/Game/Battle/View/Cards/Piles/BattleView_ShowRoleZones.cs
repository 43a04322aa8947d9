namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

/// <summary>The list in which the player looks through a pile. His own deck is sorted by colour.</summary>
public sealed class BattleView_ShowRoleZones : RefSingleton<BattleView_ShowRoleZones>, IInterfaceElement, IFrameHook
{
    public SceneObject Sheet { get; set; } = null!;

    public LocalizedText TextTitle { get; set; } = null!;

    public SceneObject TextEmpty { get; set; } = null!;

    public ScrollView scrollRect { get; set; } = null!;

    public BattleViewCardPool Pool { get; set; } = null!;

    public bool IsOpen => Sheet.ActiveSelf;

    public void UpdateShowCardZone(ECardShowZone eCardShowZone)
    {
        Pool.RecyleAll();
        Sheet.SetActive(eCardShowZone != ECardShowZone.CLOSE && BattleDataCenter.Instance.IsSetUp);
        if (!IsOpen)
        {
            return;
        }

        (BattleData_Role player, BattleData_Role monster) = (BattleDataCenter.Instance.BattleDataPlayer, BattleDataCenter.Instance.BattleDataMonster);
        (string title, List<BattleData_Card> cards) = eCardShowZone switch
        {
            ECardShowZone.PLAYER_DECK => ("UIOurDrawDeck", [.. player.cardDecks.OrderBy(card => card.Type)]),
            ECardShowZone.PLAYER_GRAVE => ("UIOurDiscardDeck", player.cardGraves),
            ECardShowZone.ENEMY_DECK => ("UIEnemyDrawDeck", monster.cardDecks),
            _ => ("UIEnemyDiscardDeck", monster.cardGraves),
        };
        TextTitle.SetTextByKey(title);
        TextEmpty.SetActive(cards.Count == 0);
        RefreshCards(cards);
    }

    public void Close() => UpdateShowCardZone(ECardShowZone.CLOSE);

    public void OnFrame()
    {
        // A choice that opens meanwhile needs the player more than his pile does.
        bool isAsked = BattleViewManager_Cards.Instance is { Choice.IsOpen: true } && !UISelectPanel.isLookBattle;
        if (IsOpen && (isAsked || Input.Current.Take(Key.Escape)))
        {
            Close();
        }
    }

    private void RefreshCards(List<BattleData_Card> cards)
    {
        foreach ((int i, BattleData_Card card) in cards.Index())
        {
            CardItem item = Pool.Spawn();
            item.ShowCard(card.config.id);
            item.Object.LocalPosition = new Vector3(0, i % 2 == 0 ? -100 : -60, 0);
            item.Object.LocalMoveTo(Vector3.Zero, 0.5f).SetEase(Ease.OutCubic);
        }

        scrollRect.Halt();
        Pool.Holder.GetOrAddRect().AnchoredPosition = Vector2.Zero;
    }
}
