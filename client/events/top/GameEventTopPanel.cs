namespace Korvane.Town.Live.GameEvent;

/// <summary>A kind's own page, which takes the whole event top in place of the posters. Its object is hidden while it is closed.</summary>
public abstract class GameEventTopPanel : Component
{
    public Action? OnClose { get; set; }

    /// <summary>Has the top fetch the list of events again.</summary>
    public Action? OnRefreshTop { get; set; }

    /// <summary>Its own request is over, one way or the other.</summary>
    public abstract bool IsRequestFinished { get; }

    /// <summary>Hides it and runs <see cref="OnClose"/>.</summary>
    public abstract void Close();

    /// <summary>For the way out of an error dialog.</summary>
    public void OnErrorRefreshTop()
    {
        Close();
        OnRefreshTop?.Invoke();
    }

    /// <summary>Says what is wrong; then the panel closes and the top looks again.</summary>
    public void OnErrorResponse(ErrorData error) => ShowError(error.Title, error.Message);

    public void ShowError(string title, string message) => GameEventErrorHandler.Notice(title, message, OnErrorRefreshTop).Push();
}

/// <summary>What the event top needs of the Deep-Sea Guest's panel.</summary>
public abstract class GameEventTopRaidBossPanel : GameEventTopPanel
{
    public abstract bool IsActiveDeckEditBadge { get; }

    /// <param name="done">Runs once its request is over, also after a failure.</param>
    public abstract void Show(int raidBossId, Action? done);

    /// <summary>Another view covers the top.</summary>
    public abstract void Pause();

    /// <summary>The top is back: buttons, figure and music.</summary>
    public abstract void Resume();
}

/// <summary>What the event top needs of the Grand Bill's panel.</summary>
public abstract class GameEventTopRankingPanel : GameEventTopPanel
{
    public abstract bool IsFixBestCharacter { get; }

    /// <summary>The id of the Headliner's row.</summary>
    public abstract int SelectRecommendId { get; }

    public abstract void Show(int raidId, RaidMode raidMode);

    /// <summary>Asks the server again if told to, or if the player's places are out of date; else only redraws.</summary>
    public abstract void Refresh(bool initialize);

    public abstract void ShowRecommendMemberConfirm();
    public abstract void OnClickChangeRecommendButton();
    public abstract void UpdateFixBestCharacter(bool isFixBestCharacter);
    public abstract void ChangeSelectCharacter(int selectCharacterId, GameEventRankingEventMyRanking myRanking, RankingStatus status);
}
