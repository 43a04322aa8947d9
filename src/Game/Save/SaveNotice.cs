namespace Dusmere.Game;

/// <summary>One thing that the player must hear about stored data.</summary>
/// <param name="Key">The key of its text.</param>
/// <param name="SubjectKey">The key of the name that fills the text's place, when it has one.</param>
public sealed record SaveNotice(string Key, string? SubjectKey = null)
{
    public static SaveNotice Account { get; } = new("UITipSaveAccountDamaged");

    public static SaveNotice Checkpoint { get; } = new("UITipSaveCheckpointDamaged");

    /// <summary>Only the tale of a hero was damaged.</summary>
    public static SaveNotice Tale(string? heroKey) => new("UITipSaveTaleDamaged", heroKey);

    /// <summary>The record of a job, a mode or the tutorial was damaged and begins anew.</summary>
    public static SaveNotice Record(string? subjectKey) => new("UITipSaveRecordDamaged", subjectKey);
}
