/*
 * Adds rows to the cheat window for picture quality, reward videos and the parsing of an identity
 * answer. Each group is the body of a partial method; without a body, calls to it are dropped. The
 * video rows share one manager through Videos.
 */
namespace Dusmere.Game;

public sealed partial class UICheat
{
    private const string SampleIdentityAnswer = """{"code":200,"message":"ok"}""";

    private static RewardedVideoSdkManager Videos => RewardedVideoSdkManager.Instance;

    partial void AddQualityRows()
    {
        AddButton("画质：低", static () => QualityUtil.Current.SetQualityLevel(QualityLevel.Low), "画质：低");
        AddButton("画质：中", static () => QualityUtil.Current.SetQualityLevel(QualityLevel.Medium), "画质：中");
        AddButton("画质：高", static () => QualityUtil.Current.SetQualityLevel(QualityLevel.High), "画质：高");
    }

    partial void AddVideoSceneRows()
    {
        AddButton("reload 广告", static () =>
        {
            Windows.ShowTipPro("卸载广告");
            Videos.CleanAd();
        });
        // PlayFreshVideo is handed to LoadAdScene as a callback and does not run here.
        AddButton("播放 广告", Logged("跳转场景并播放广告", static () => LevelManager.Instance.LoadAdScene(PlayFreshVideo)));
    }

    partial void AddVideoRows()
    {
        // A method named without a lambda is bound to the manager as it is when the row is added;
        // the lambda in the next row asks for the manager at the click.
        AddButton("激励视频SDK初始化", Videos.Init);
        AddButton("加载激励视频广告", static () => Videos.LoadVideo(null));
        AddButton("播放激励视频广告", Videos.ShowVideo);
        AddButton("清除激励视频广告", Videos.CleanAd);
    }

    /// <summary>
    /// The same sample text serves as the log line and as the input to the parser.
    /// </summary>
    partial void AddIdentityRow() => AddButton("尝试解析json串", Logged(SampleIdentityAnswer, static () =>
        Debug.Log("解析获得code号:" + IdentityRequests.ParaDataFromSever(SampleIdentityAnswer))));

    private static void PlayFreshVideo()
    {
        // Clears first: the other way round would clear the video just asked for.
        Videos.CleanAd();
        Videos.ShowVideo();
    }
}
