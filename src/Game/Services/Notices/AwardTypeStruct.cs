namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>A kind of compensation with its shop entries by id; none when the server's list was malformed.</summary>
public sealed record AwardTypeStruct(OrderedDictionary<string, int>? IdAndNum, string AwardType);
