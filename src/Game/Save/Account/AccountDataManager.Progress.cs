namespace Dusmere.Game;

using System;
using Dusmere.Engine;

public sealed partial class AccountDataManager
{
    /// <summary>
    /// For what is counted while playing, many times a frame: the account is stored once, with all that the frame has changed,
    /// and at the latest when the game ends.
    /// </summary>
    public void SaveAccountSoon() => GameContext.Current.Get<DueSave>().IsDue = true;

    private sealed class DueSave : IDisposable
    {
        public DueSave() => GameLoop.Current.BeforeDraw += Store;

        public bool IsDue { get; set; }

        public void Dispose() => Store();

        private void Store()
        {
            if (IsDue)
            {
                IsDue = false;
                Instance.SaveAccountData();
            }
        }
    }
}
