namespace Dusmere.ContentBuilder.Art;

/// <summary>A mistake in an authored picture or its settings.</summary>
internal sealed class ArtException(string file, int line, string message) : MistakeException(new Place(file, line), message);
