namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Text.Json;

/// <summary>Reads JSON that somebody else has written.</summary>
internal static class ForeignJson
{
    /// <summary>
    /// The reader takes the expected shape for granted and copies out what it needs. False when the text is no JSON or has
    /// another shape anywhere: nothing of it is used then.
    /// </summary>
    public static bool TryRead<T>(string json, Func<JsonElement, T> read, [NotNullWhen(true)] out T? result)
    {
        try
        {
            using var document = JsonDocument.Parse(json);
            result = read(document.RootElement);
        }
        catch (Exception failure)
            when (failure is JsonException or InvalidOperationException or KeyNotFoundException or FormatException or OverflowException)
        {
            result = default;
            return false;
        }

        return result is not null;
    }

    public static string Text(this JsonElement element) => element.GetString() ?? throw new JsonException("A text is missing.");
}
