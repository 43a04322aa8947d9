/*
 * Moves the sound settings between the account, the game's setting data and the two audio buses,
 * and plays or stops effects by a short name. Init first lets GetSaveAudio copy the account's
 * values into the setting data, if the account is loaded, and then SetVolume pushes the setting
 * data to the buses. SaveSoundData goes the other way, from setting data to account. The
 * properties hold no value of their own: they read and write the buses of the current player.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Applies and stores the player's sound settings, and plays effects by name.</summary>
public sealed class AudioManager : BehaviourSingleton<AudioManager>
{
    private const string Effects = "event:/FX/";

    public float BgmValue { get => Music.Volume; set => Music.Volume = value; }

    public float SoundValue { get => Sounds.Volume; set => Sounds.Volume = value; }

    public bool IsBgmMute { get => Music.IsMuted; set => Music.IsMuted = value; }

    public bool IsSoundMute { get => Sounds.IsMuted; set => Sounds.IsMuted = value; }

    public bool BgmPause { get => Music.IsPaused; set => Music.IsPaused = value; }

    private static Audio Player => Audio.Current;

    private static AudioBus Music => Player.Music;

    private static AudioBus Sounds => Player.Sounds;

    private static SettingData Settings => GameConfig.Instance.setData;

    public static void Shot(string eStr) => Player.Play(Effects + eStr);

    /// <summary>Plays an effect and returns its length in milliseconds.</summary>
    public static int ShotReturnLength(string eStr) => Player.Play(Effects + eStr);

    public static void ShotWithVolume(string eStr, float valume, Vector3 position)
    {
        var sound = Player.Create(Effects + eStr);
        sound.Position = position;
        sound.Volume = valume;
        sound.Start();
    }

    /// <summary>
    /// Takes the same short name that was given to Shot, as both put the same prefix before it.
    /// </summary>
    public static void StopSoundEffectByName(string eStr) => Player.StopLast(Effects + eStr);

    public static void StopBgm() => Music.StopAll();

    /// <summary>Called at the very start with the defaults, and again when the account with its settings is there.</summary>
    public void Init()
    {
        Debug.Log("Init AudioManager");
        GetSaveAudio();
        SetVolume();
    }

    public void GetSaveAudio()
    {
        // Init also runs before the account is loaded; the setting data then keeps what it holds.
        if (AccountDataManager.Instance.IsLoaded)
        {
            var account = AccountDataManager.Instance.AccountData;
            Settings.Musicvol = account.music;
            Settings.SoundVol = account.audio;
            // The account keeps the mute flags as numbers: 1 is muted, 0 or any other number is
            // not.
            Settings.IsMuicMute = account.isMusicMute == 1;
            Settings.IsSoundMute = account.isSountMute == 1;
        }
    }

    public void SetVolume()
    {
        SetMusicMute(Settings.IsMuicMute);
        SetSoundMute(Settings.IsSoundMute);
        SetMusicVolume(Settings.Musicvol);
        SetSoundVolume(Settings.SoundVol);
    }

    public void SaveSoundData()
    {
        // Reads the setting data, not the buses: a volume changed only through SetMusicVolume must
        // also be written to the setting data to be stored here.
        var account = AccountDataManager.Instance.AccountData;
        account.music = Settings.Musicvol;
        account.audio = Settings.SoundVol;
        account.isMusicMute = Settings.IsMuicMute.ToInt();
        account.isSountMute = Settings.IsSoundMute.ToInt();
        AccountDataManager.Instance.SaveAccountData();
    }

    public void SetMusicVolume(float vol) => BgmValue = vol;

    public void SetSoundVolume(float vol) => SoundValue = vol;

    public void SetMusicMute(bool isMute) => IsBgmMute = isMute;

    public void SetSoundMute(bool isMute) => IsSoundMute = isMute;
}
