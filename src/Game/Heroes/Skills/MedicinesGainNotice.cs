namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The hero has just been given these medicines, which are skills.</summary>
public sealed class MedicinesGainNotice(IReadOnlyList<int> skills) : Notice
{
    public IReadOnlyList<int> Skills { get; } = skills;
}
