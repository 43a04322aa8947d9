namespace Dusmere.Engine;

using System.Collections.Generic;

/// <summary>Whole numbers and texts by key, kept between two starts of the program. For the main thread.</summary>
public interface IPreferenceStore
{
    IReadOnlyCollection<string> Keys { get; }

    /// <summary>Every key with its number or text.</summary>
    IReadOnlyCollection<KeyValuePair<string, object>> Entries { get; }

    /// <summary>With an obstacle the store is empty and never writes.</summary>
    StoreObstacle Obstacle { get; }

    /// <summary>Why the last try to write has failed; none when it went well.</summary>
    StoreProblem Refusal { get; }

    bool Has(string key);

    /// <summary>The number under the key; the fallback when there is none or the key holds a text.</summary>
    int GetInt(string key, int fallback = 0);

    /// <summary>The text under the key; the fallback when there is none or the key holds a number.</summary>
    string GetString(string key, string fallback = "");

    void SetInt(string key, int value);

    void SetString(string key, string value);

    void Delete(string key);

    /// <summary>Holds what another store holds, and nothing else.</summary>
    void ReplaceAll(IPreferenceStore other);

    /// <summary>Brings all changes to the disk now; false when that failed, they then stay in memory for the next try.</summary>
    bool Save();

    /// <summary>
    /// Asks for a save at the end of this frame: all changes of one action of the game reach the disk together, or none.
    /// </summary>
    void SaveSoon();

    /// <summary>Called once a frame, between two steps of the game: writes, in the background, what has waited long enough.</summary>
    void Tick();

    /// <summary>What went wrong since the last call, for the player to be told; the call takes the notice away.</summary>
    StoreProblem TakeProblem();
}
