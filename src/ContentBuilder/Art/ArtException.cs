namespace Dusmere.ContentBuilder.Art;

using System;

/// <summary>A mistake in an authored picture or its settings, told with its place.</summary>
internal sealed class ArtException(string file, int line, string message)
    : Exception($"{new Place(file, line)}: error: {message}");
