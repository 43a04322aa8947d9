/*
 * Fades a crystal in and out by moving its material's dissolve number to 1 or 0 when the camp's
 * events ask for it. Without MatCrystal both events do nothing.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A crystal of the camp that comes together out of scraps and falls apart again.</summary>
public sealed class CampsiteCrystalControl : Component
{
    private const float ChangeTime = 0.2f;

    public Visual? MatCrystal { get; set; }

    protected override void OnCreated()
    {
        this.Listen<CampEventAppearCrystal>(Appear);
        this.Listen<CampEventCloseCrystal>(Disappear);
    }

    private void Appear(CampEventAppearCrystal e)
    {
        MatCrystal?.Object.SetActive(true);
        ChangeTo(1);
    }

    /// <summary>
    /// The object is switched off only once the number has reached 0; sooner would cut the fade
    /// short.
    /// </summary>
    private void Disappear(CampEventCloseCrystal e) => ChangeTo(0)?.OnComplete(() => MatCrystal?.Object.SetActive(false));

    private Tween? ChangeTo(float whole)
    {
        if (MatCrystal is null)
        {
            return null;
        }

        var material = MatCrystal.OwnMaterial;
        // Both directions run under Object as target, so this halts the opposite fade. Left
        // running, a disappearance would pull against the new one and hide the crystal at its end.
        Object.StopTweens();
        return material.NumberTo(Material.DissolveIntensity, whole, ChangeTime)
            .SetTarget(Object);
    }
}
