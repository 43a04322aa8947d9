namespace Dusmere.Simulator;

/// <summary>Where a monkey is let loose.</summary>
public enum MonkeyStart
{
    Tutorial,
    FreshCamp,

    /// <summary>With all heroes, and plenty to spend.</summary>
    GrownCamp,

    Map,
    Battle,
}
