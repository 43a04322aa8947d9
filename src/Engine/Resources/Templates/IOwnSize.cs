namespace Dusmere.Engine;

/// <summary>A component whose object takes its size from what it shows, where a template writes none.</summary>
public interface IOwnSize
{
    void TakeOwnSize(bool width, bool height);
}
