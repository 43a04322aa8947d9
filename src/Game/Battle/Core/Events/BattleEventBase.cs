namespace Dusmere.Game;

/// <summary>Base of the events by which the parts of a battle speak to each other and to the view.</summary>
public abstract class BattleEventBase : BaseEvent
{
    protected BattleEventBase(float aDefaultFloat = 0, int aDefaultInt = 0, string aDefaultString = "")
        : base(aDefaultFloat, aDefaultInt, aDefaultString)
    {
    }
}
