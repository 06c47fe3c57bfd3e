namespace Zt;

/// <summary>The calls that lead out of the game: to the exit, to other games, to the shop that sells it.</summary>
public static class PayCalls
{
    extension(PayBase pay)
    {
        public bool IsSupportExit() => pay.Ask<bool>("isSupportExit");
        public void OpenExitGame() => pay.Send("openExitGame");
        public bool IsMoreGameBtn() => pay.Ask<bool>("isMoreGameBtn");
        public void OpenMoreGame() => pay.Send("openMoreGame");
        public void OpenMarket(string packageName) => pay.Send("openMarket", packageName);
        public void OpenAppraise() => pay.Send("openAppraise");
    }
}
