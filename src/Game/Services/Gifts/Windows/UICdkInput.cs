namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Takes a gift code.</summary>
[TemplatePath("PopWindow/UICdkInput")]
public sealed class UICdkInput : PopupWindow
{
    public UICdkInput() => isOpaque = false;

    public TextInput InputText { get; set; } = null!;

    public LocalizedText TextHint { get; set; } = null!;

    /// <summary>The confirm button's face: lit while there is a code to send.</summary>
    public Image ImgBtnConfirm { get; set; } = null!;

    public Sprite SpBtnLight { get; set; } = null!;

    public Sprite SpBtnGray { get; set; } = null!;

    /// <summary>A pasted code often brings a blank along.</summary>
    public void Confirm() => ULVManager.Instance.Check(InputText.Text.Trim());

    protected override void OnStarted()
    {
        TextHint.SetTextByKey(ULVManager.Instance.HasServer ? "UICdkHint" : "UICdkNoServer");
        InputText.Changed.Add(ShowFace);
        InputText.Submitted.Add(_ => Confirm());
        ShowFace(InputText.Text);
    }

    private void ShowFace(string code) => ImgBtnConfirm.Sprite = code.Length == 0 ? SpBtnGray : SpBtnLight;
}
