namespace Dusmere.Game;

/// <summary>Asks the screen for a notice window; the amounts are those just granted.</summary>
public sealed class UIEventShowAccountNotice(AccountNotice notice, int meteorNum = 0, int darkMeteorNum = 0) : BaseEvent
{
    public AccountNotice Notice { get; } = notice;

    public int MeteorNum { get; } = meteorNum;

    public int DarkMeteorNum { get; } = darkMeteorNum;
}
