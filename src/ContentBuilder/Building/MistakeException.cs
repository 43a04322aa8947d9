namespace Dusmere.ContentBuilder;

using System;

/// <summary>Something wrong in an authored file that ends the reading of its part.</summary>
internal class MistakeException(Place place, string message) : Exception(message)
{
    public Place Place { get; } = place;
}
