namespace Dusmere.Game;

using Dusmere.Engine;

// A zone can draw the eye to itself, when an event of a template asks for it.
public abstract partial class BattleView_BasicZone
{
    public Template? Effect { get; set; }

    public void PlayBlinkEffect()
    {
        if (Effect is not null)
        {
            Table.Creator.PlayEffect(Effect, new CardPose(Center, cardSize));
        }
    }
}
