/*
 * Shows an event's remaining tries as a number and a row of coins, with a button that opens the
 * dialog for adding more. Setup stores the event and draws it, and the subscription made in
 * OnCreated repeats it with the stored values at each entity update.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>An event's tries as coins, and the way to more. It follows the event by itself.</summary>
public sealed class GameEventQuestChallengeCount : Component
{
    public Text challengeCount = null!;
    public Tries coins = null!;
    public CommonPushButton addCountButton = null!;

    /// <summary>The coins that the row has room for.</summary>
    public int mostCoins = 7;

    GameEventRaidInfo? model;
    bool mayAdd;

    public void Setup(GameEventRaidInfo gameEvent, bool addCountButtonVisible = true)
    {
        (model, mayAdd) = (gameEvent, addCountButtonVisible);
        var left = gameEvent.challenge_count.remaining_count;
        Node.SetActive(!gameEvent.challenge_count.is_unlimited);
        challengeCount.Set(left);
        // With 3 free tries and room for 7, 1 left gives a row of 3, 5 gives 5 and 9 gives 7. The
        // inner Min keeps the lower bound from passing the upper, for which Math.Clamp throws.
        coins.Setup(left, Math.Clamp(left, Math.Min(mostCoins, gameEvent.GameEvent?.FreeChallengeCount() ?? 0), mostCoins));
        addCountButton.Node.SetActive(addCountButtonVisible && gameEvent.CanAddChallengeCount);
    }

    public void Hide()
    {
        // If the model stayed, the next entity update would run Setup and could show the node
        // again.
        model = null;
        Node.SetActive(false);
    }

    public void PushAddCountDialog(bool toastIfRemainingAddCount = false) =>
        GameEventChallengeCountUtility.PushAddCountDialog(model!, toastIfRemainingAddCount);

    protected override void OnCreated()
    {
        addCountButton.OnClickUp.AddListener(() => PushAddCountDialog());
        TownBroker.Current.Subscribe<UpdateGameEventEntity>(_ =>
        {
            if (model is not null)
                Setup(model, mayAdd);
        }).AddTo(this);
    }
}
