namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A clip over the whole screen. A tap offers to leave it out, and from the second time on to leave it out for good.</summary>
[TemplatePath("Zhucaidan/MovieWindow")]
public sealed class MovieWindow : PopupWindow
{
    public MovieWindow() => CanCloseByBackKey = false;

    public RawImage rawImage { get; set; } = null!;

    /// <summary>Holds the skip button and its switch.</summary>
    public SceneObject Tips { get; set; } = null!;

    public Button BtnJump { get; set; } = null!;

    public Toggle ToggleJumpForever { get; set; } = null!;

    public Button BtnShowTip { get; set; } = null!;

    public void SetTextureWithMovie(PictureTarget? texture, bool isShowJump, bool isShowJumpForever)
    {
        rawImage.Picture = texture;
        rawImage.ColorTo(Color.White, 1);

        BtnShowTip.Object.SetActive(isShowJump);
        ToggleJumpForever.Object.SetActive(isShowJumpForever && LevelManager.IsShowJumpStartMovieCheckBox);
        LevelManager.IsShowJumpStartMovieCheckBox |= isShowJumpForever;
    }

    /// <summary>The key does not end the clip; it offers what a tap offers.</summary>
    public override bool OnBackKey()
    {
        if (BtnShowTip.IsUsable)
        {
            BtnShowTip.Click.Invoke();
        }

        return true;
    }

    protected override void OnCreated()
    {
        rawImage.Color = Color.Black;

        Tips.SetActive(false);
        BtnShowTip.Object.SetActive(false);
        ToggleJumpForever.SetSilently(false);
        ToggleJumpForever.Changed.Add(OnToggleJumpForever);
        BtnJump.Click.Add(OnBtnJump);
        BtnShowTip.Click.Add(() =>
        {
            Tips.SetActive(true);
            BtnShowTip.Object.SetActive(false);
        });
    }

    private static void OnToggleJumpForever(bool isOn) => LevelManager.IsJumpStartMovieForever = isOn;

    private static void OnBtnJump() => MovieManager.Instance.Stop();
}
