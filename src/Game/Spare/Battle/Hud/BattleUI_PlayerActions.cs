namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Action points as a row of seals, one for each that the hero can have; the spent ones are dark.</summary>
public sealed class BattleUI_PlayerActions : BattleUI_BaseActionPoints
{
    /// <summary>Holds one dark seal with a lit one on it; the others are copies.</summary>
    public SceneObject ActionFrame { get; set; } = null!;

    public Label? NumText { get; set; }

    protected override void Show(int current, int total)
    {
        NumText?.Text = $"{current}/{total}";
        while (ActionFrame.ChildCount < total)
        {
            ActionFrame.Child(0).Copy(ActionFrame);
        }

        for (int i = 0; i < ActionFrame.ChildCount; i++)
        {
            ActionFrame.Child(i).SetActive(i < total);
            ActionFrame.Child(i).Child(0).SetActive(i < current);
        }
    }
}
