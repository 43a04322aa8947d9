/*
 * Plays a hero's entrance: particles and sounds chosen by job name, and a shadow held back for
 * some seconds. Init must give the name before PlayUnlockFX, which builds the particle path and
 * the delay from it. PlayUnLockSound remembers its latest sound so that OnDestroyed can stop it.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>On a hero's figure: the scraps and the sound with which he steps on the stage. His shadow follows later.</summary>
public sealed partial class PlayerUnlockFX : Component
{
    private string m_JobName = "Null";
    private string nowAppearAudio = "";
    private ParticleSystem? particle;

    public static float GetShadowAppearTime(string jobName) => jobName switch
    {
        "Warrior" => 4,
        "Robber" => 3.5f,
        "Priest" => 4.5f,
        "Paladin" => 2.5f,
        "Necromancer" => 6,
        _ => 3,
    };

    public void Init(string p_JobName) => m_JobName = p_JobName;

    public void PlayUnlockFX()
    {
        // A second call during the wait finds the shadow at 0 and starts no second timer, so the
        // remembered strength is not lost.
        if (Get<Figure>() is { Shadow: > 0 and var shadow } figure)
        {
            figure.Shadow = 0;
            // The timer lives with this object, so a figure destroyed early is not called back.
            TimerManager.Instance.addDelayTimerf(GetShadowAppearTime(m_JobName), _ => figure.Shadow = shadow, this);
        }

        particle ??= Templates.Current.Find("FXprefabs/EffectsAppear_" + m_JobName)?.Copy(Object).Get<ParticleSystem>();
        if (particle is null)
        {
            Debug.LogError("该职业预制体没有挂载出场特效 : " + Object.Name);
            return;
        }

        particle.Play();
    }

    /// <summary>Called by the figure's animation.</summary>
    public void PlayUnLockSound(int m_Index)
    {
        // Archer and Robber have one sound, "Archer_Enter"; others are numbered, such as
        // "Warrior_Enter_2".
        nowAppearAudio = m_JobName is "Archer" or "Robber" ? $"{m_JobName}_Enter" : $"{m_JobName}_Enter_{m_Index}";
        AudioManager.Shot(nowAppearAudio);
    }

    protected override void OnDestroyed()
    {
        if (nowAppearAudio.Length > 0)
        {
            AudioManager.StopSoundEffectByName(nowAppearAudio);
        }
    }
}
