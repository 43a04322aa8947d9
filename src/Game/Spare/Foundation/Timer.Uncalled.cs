/*
 * Keeps one value of any type with the timer; reading it as an incompatible type throws.
 */
namespace Dusmere.Game;

public sealed partial class Timer
{
    private object? privateData;

    public T? getPrivateData<T>() => privateData is null ? default : (T)privateData;

    public void setPrivateData<T>(T privateData) => this.privateData = privateData;
}
