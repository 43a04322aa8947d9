namespace Dusmere.Game;

/// <summary>Base of the classes that <see cref="EventCenter"/> carries.</summary>
public abstract class BaseEvent
{
    protected BaseEvent(float aDefaultFloat = 0, int aDefaultInt = 0, string aDefaultString = "")
    {
        defaultFloat = aDefaultFloat;
        defaultInt = aDefaultInt;
        defaultString = aDefaultString;
    }

    public float defaultFloat { get; set; }

    /// <summary>Holds a whole number.</summary>
    public float defaultInt { get; set; }

    public string defaultString { get; set; }
}
