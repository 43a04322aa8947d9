namespace Dusmere.Guide;

/// <summary>One moment of the tutorial. Its arguments are what the event that began it has handed over: a cell, a button.</summary>
public interface IGuideStep
{
    void Start(object?[] paras);

    void End();

    bool isEnd();

    void TrueStart(object?[] paras);

    /// <summary>Ends it, unless it has ended.</summary>
    void TrueEnd();

    void Restart();
}
