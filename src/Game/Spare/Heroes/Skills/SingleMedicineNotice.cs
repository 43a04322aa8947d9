namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>One medicine, told on the page of a new skill.</summary>
public sealed class SingleMedicineNotice(Skill medicine) : AbilityGainNotice
{
    public Skill Medicine { get; } = medicine;
}
