namespace Dusmere.Game;

using System;
using Dusmere.ProtoConfig;

/// <summary>Reads the table of what may be done in which status. What it doesn't name is allowed.</summary>
public static class ActionPassCheck
{
    public static bool CanDo(WannaDoActionType type, EntityStatus status) =>
        CanDo(ConfigureManager.Instance.GetActionPassCheckConfig(type.ToString()), status);

    public static bool CanDo(ActionPassCheckConfig? row, EntityStatus status) => row is null || Array.TrueForAll(
        status.get(), one => !bool.TryParse(one == EntityStatus.Type.Dead ? row.Dead : row.Drawing, out bool isAllowed) || isAllowed);
}
