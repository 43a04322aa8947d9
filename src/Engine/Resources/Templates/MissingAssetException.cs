namespace Dusmere.Engine;

using System;

/// <summary>A template names something that does not exist.</summary>
internal sealed class MissingAssetException(string message) : FormatException(message);
