/*
 * Opens a sheet over the battle that lists one pile of cards, and closes it again. Opening,
 * switching piles and closing all go through UpdateShowCardZone, which empties the list before
 * filling it anew. The pile is copied into a queue at that moment, and OnFrame deals one card a
 * frame from it into cells of the pool, so later changes to the pile don't show until it is opened
 * again. Meanwhile the table is transparent and cameras of lower order than the sheet's own draw
 * nothing.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;

/// <summary>The list in which the player looks through a pile. His own deck is sorted by colour.</summary>
public sealed class BattleView_ShowRoleZones : RefSingleton<BattleView_ShowRoleZones>, IInterfaceElement, IFrameHook
{
    private readonly Queue<BattleData_Card> cardsToShow = [];
    private readonly List<(Camera Camera, uint Mask)> blinded = [];

    public AlphaGroup TableCards { get; set; } = null!;

    public SceneObject Sheet { get; set; } = null!;

    public LocalizedText TextTitle { get; set; } = null!;

    public SceneObject TextEmpty { get; set; } = null!;

    public ScrollView scrollRect { get; set; } = null!;

    public BattleViewCardPool Pool { get; set; } = null!;

    public bool IsOpen => Sheet.ActiveSelf;

    public void UpdateShowCardZone(ECardShowZone eCardShowZone)
    {
        Pool.RecyleAll();
        cardsToShow.Clear();
        // Until the battle is set up, any request counts as CLOSE, so the piles below aren't
        // touched too early.
        Sheet.SetActive(eCardShowZone != ECardShowZone.CLOSE && BattleDataCenter.Instance.IsSetUp);
        ShowBattle(isSeen: !IsOpen);
        if (!IsOpen)
        {
            return;
        }

        BuffInUI.Instance?.DeactiveCannotPlayWindow();
        (var player, var monster) = (BattleDataCenter.Instance.BattleDataPlayer, BattleDataCenter.Instance.BattleDataMonster);
        (string title, var cards) = eCardShowZone switch
        {
            ECardShowZone.PLAYER_DECK => ("UIOurDrawDeck", [.. player.cardDecks.OrderBy(card => card.Type)]),
            ECardShowZone.PLAYER_GRAVE => ("UIOurDiscardDeck", player.cardGraves),
            ECardShowZone.ENEMY_DECK => ("UIEnemyDrawDeck", monster.cardDecks),
            _ => ("UIEnemyDiscardDeck", monster.cardGraves),
        };
        TextTitle.SetTextByKey(title);
        RefreshCards(cards);
    }

    public void Close() => UpdateShowCardZone(ECardShowZone.CLOSE);

    public void OnFrame()
    {
        // A choice that opens meanwhile needs the player more than his pile does.
        bool isAsked = BattleViewManager_Cards.Instance is { Choice.IsOpen: true } && !UISelectPanel.isLookBattle;
        if (IsOpen && (isAsked || Input.Current.Take(Key.Escape)))
        {
            // This empties the queue too, so no card is dealt below in the same frame.
            Close();
        }

        // One a frame: setting thirty texts at once would be felt.
        if (cardsToShow.Count > 0)
        {
            ShowNextCard();
        }
    }

    protected override void OnCreated() => this.Listen<BattleEventBattleEnd>(Close);

    private void RefreshCards(List<BattleData_Card> cards)
    {
        TextEmpty.SetActive(cards.Count == 0);
        cards.ForEach(cardsToShow.Enqueue);
        scrollRect.Halt();
        Pool.Holder.GetOrAddRect().AnchoredPosition = Vector2.Zero;
    }

    private void ShowNextCard()
    {
        // Neighbours rise from different depths, by the parity of what is left, counted before the
        // card is taken: three cards start 60, 100 and 60 below their cells.
        float depth = (cardsToShow.Count % 2 == 0) ? 100 : 60;
        var item = Pool.Spawn();
        item.ShowCard(cardsToShow.Dequeue().config.id);
        item.Object.LocalPosition = new Vector3(0, -depth, 0);
        item.Object.LocalMoveTo(Vector3.Zero, 0.5f).SetEase(Ease.OutCubic);
    }

    /// <summary>The sheet hides the whole battle, which so needn't be drawn under a scrolling list.</summary>
    private void ShowBattle(bool isSeen)
    {
        TableCards.Alpha = isSeen ? 1 : 0;
        // Old masks return before new ones are noted. From one pile straight to another the
        // cameras still stand at 0, and noting that would leave them blind after closing.
        blinded.ForEach(was => was.Camera.Mask = was.Mask);
        blinded.Clear();
        if (!isSeen && Picking.CameraOf(Object) is { } own)
        {
            blinded.AddRange(Renderer.Current.Cameras.Where(camera => camera.Order < own.Order).Select(camera => (camera, camera.Mask)));
            blinded.ForEach(was => was.Camera.Mask = 0);
        }
    }
}
