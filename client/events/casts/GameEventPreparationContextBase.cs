namespace Korvane.Town.Live.GameEvent;

/// <summary>What the preparation panel shows and what its buttons do: alone, in a room, or looking back.</summary>
public abstract class GameEventPreparationContextBase(TownGameEventCorpsChoiceLayer owner)
{
    public virtual bool ChallengeCountVisibility => true;
    public virtual bool AddChallengeCountButtonVisibility => true;
    public virtual bool PopToEventTopWhenNoRemainingCount => true;
    public virtual bool IsRoomOwner => false;
    public virtual bool PresentChanceTagVisibility => false;

    protected TownGameEventCorpsChoiceLayer Owner => owner;
    protected GameEventCorpsChoiceProperties Properties => owner.Properties;
    protected GameEventPreparationComponent Panel => owner.corpsPreparation;

    /// <summary>Whose name a fight together stands under.</summary>
    protected virtual IGameEventRoomMember? Host => null;

    public abstract void Setup();
    public abstract void GoOrReady();
    public virtual void Leave() => owner.CloseView();

    // The panel is shown or uncovered; it is hidden or covered.
    public virtual void Enabled() { }
    public virtual void Disabled() { }

    protected void InitializeHeader(string roomName)
    {
        owner.roomNameText.Set(roomName);
        Panel.RefreshTries();
    }

    /// <summary>The screen makes way: for the battle, or for the result that the list below will show.</summary>
    protected void OnBattleResponseToQuestList(IGameEventBattleResponse response, bool isStay)
    {
        if (GameEventBattlePlaySettings.IsOn)
            ViewDirector.Current.Replace("Battle", owner.Quest.ToBattle(response, Host, isStay));
        else
            owner.CloseView(new PopGameEventCorpsChoiceProperties { Result = owner.Quest.ToResult(response, Host) });
    }

    /// <summary>The screen stays below, for another go.</summary>
    protected void OpenBattleOrResult(IGameEventBattleResponse response, bool isStay, bool isPopToEventTop = false)
    {
        if (GameEventBattlePlaySettings.IsOn)
        {
            ViewDirector.Current.Push("Battle", owner.Quest.ToBattle(response, Host, isStay));
            return;
        }
        var result = owner.Quest.ToResult(response, Host);
        result.IsPopToEventTop = isPopToEventTop;
        result.Open();
    }
}
