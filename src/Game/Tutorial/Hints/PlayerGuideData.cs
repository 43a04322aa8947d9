/*
 * Holds the shape of the JSON text in which PlayerGuideManager keeps the passed points under
 * saveKey, one entry per point name.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Text.Json.Serialization;

/// <summary>The hint points that were passed, as they are stored.</summary>
public sealed class PlayerGuideData
{
    public const string saveKey = "PlayerGuideData_SaveKey";

    public List<PlayerGuidePointData> list { get; set; } = [];
}

public sealed class PlayerGuidePointData
{
    /// <summary>
    /// Lookups match it exactly and take the first hit, so no two entries should share it.
    /// </summary>
    public string GuidePointName { get; set; } = "";

    public bool isPassed { get; set; }
}

[JsonSerializable(typeof(PlayerGuideData))]
internal sealed partial class PlayerGuideJson : JsonSerializerContext;
