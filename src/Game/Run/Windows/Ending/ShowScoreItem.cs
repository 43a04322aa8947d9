/*
 * Writes a score type's name and score into two labels; the score is read when Show is called, so
 * later changes need another call.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>One line of a run's score.</summary>
public sealed class ShowScoreItem : Component, IInterfaceElement
{
    public Label TextName { get; set; } = null!;

    public Label TextScore { get; set; } = null!;

    public void Show(NewScoreType type)
    {
        TextName.Text = NewScoreTypeExtern.GetName(type);
        TextScore.Text = $"{NewScoreManager.Instance.GetScoreByType(type)}";
    }
}
