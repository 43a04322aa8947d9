namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Shows one card large and in front of the others. The card stays in its zone, and goes back to its place there.</summary>
public sealed class BattleView_CardDetail : Component
{
    public BattleView_CardCreator Creator { get; set; } = null!;

    public DescriptionUI Description { get; set; } = null!;

    public BattleView_CardEvent? FocusCard { get; private set; }

    /// <summary>Lifts a card, or moves the lifted one; its rule words may be explained beside it.</summary>
    public void Show(BattleView_CardEvent card, CardPose pose, bool isExplained)
    {
        if (FocusCard != card)
        {
            MoveFocusCardGoBack();
            FocusCard = card;
            SetLifted(card, true);
        }

        card.CardTransform.TweenViewToGived(pose);
        if (isExplained && BattleConfig.Instance.isShowDescriptionUI)
        {
            Description.Show(card.CardData.config, card.CardView.Face.Rules, pose);
        }
        else
        {
            Description.Hide();
        }
    }

    public void MoveFocusCardGoBack()
    {
        if (FocusCard is { } card)
        {
            FocusCard = null;
            card.CardTransform.ResetViewTween();
            card.CardView.IsArmed = false;
            SetLifted(card, false);
            Description.Hide();
        }
    }

    /// <summary>Puts a card back if it is the lifted one.</summary>
    public void PutBack(BattleView_CardEvent card)
    {
        if (FocusCard == card)
        {
            MoveFocusCardGoBack();
        }
    }

    private void SetLifted(BattleView_CardEvent card, bool isLifted)
    {
        card.IsSelectedInDetail = isLifted;
        card.BasicZone?.RefreshZone();
        Creator.NoteOrderChange();
    }
}
