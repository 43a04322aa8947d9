/*
 * Animates a row of dots in a label: ShowLoadingAnim activates the object and starts the routine,
 * HideLoadAnim stops it and hides the object.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Dots that run while the game loads.</summary>
public sealed class LoadingUI : Component, IInterfaceElement
{
    private const float DotTime = 0.08f;

    public int maxNum { get; set; } = 6;

    public Label text { get; set; } = null!;

    public void ShowLoadingAnim()
    {
        Object.SetActive(true);
        StartRoutine(RunDots());
    }

    public void HideLoadAnim()
    {
        StopRoutines();
        Object.SetActive(false);
    }

    private IEnumerator<Wait> RunDots()
    {
        // With maxNum 6 the count runs from 0 to 6 and then back to 0: seven pictures.
        for (int count = 0; ; count = (count + 1) % (maxNum + 1))
        {
            text.Text = new string('.', count);

            yield return Wait.Seconds(DotTime);
        }
    }
}
