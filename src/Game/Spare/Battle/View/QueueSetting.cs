namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A routine that waits for its turn. One that is no longer active by then is dropped.</summary>
public sealed class QueueSetting(IEnumerator<Wait> behavior, ActionType typeOrder, bool active = true)
{
    public IEnumerator<Wait> behavior { get; } = behavior;

    public ActionType typeOrder { get; } = typeOrder;

    public bool active { get; set; } = active;
}
