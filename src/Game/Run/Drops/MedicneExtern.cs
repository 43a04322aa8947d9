namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>What the medicines of the shops say about themselves.</summary>
public static class MedicneExtern
{
    public static string GetName(this Medicament data) => LocalizationManager.Instance.GetString(data.name);

    public static string GetDesc(this Medicament data) => DropStaffExtern.Describe(data.desc, (StaffType)data.effectType, data.effectValue);

    public static int GetPrice(this Medicament data) => data.basicPrice;
}
