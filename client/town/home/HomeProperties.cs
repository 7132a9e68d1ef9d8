namespace Pellox.Town.Home;

/// <summary>The steps of the home screen's start. Their numbers are not the order in which they run.</summary>
public enum HomeStartStep { None, Start, HomeEvent, LoginInfo, InformationTop, LoginBonus, BreedContinue, UrlScheme, Completed }

public sealed class HomeProperties : Properties
{
    /// <summary>The screen's entrance waits for the curtain.</summary>
    public bool IsWaitFadeRising { get => Get<bool>("KeyIsWaitFadeRising"); set => Set("KeyIsWaitFadeRising", value); }

    public HomeStartStep CurrentStep { get => Get<HomeStartStep>("KeyCurrentStep"); set => Set("KeyCurrentStep", value); }
}
