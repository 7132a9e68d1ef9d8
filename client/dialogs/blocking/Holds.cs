namespace Pellox.Common;

/// <summary>What a screen can keep away while it is busy. Each <see cref="Hold"/> ends with the screen at the latest.</summary>
public static class Holds
{
    extension(Component owner)
    {
        /// <summary>Also ends when the owner is hidden, as when its screen is covered.</summary>
        public Hold BlockTaps() => new(owner, typeof(TapBlocker), isHeld =>
        {
            // Queued, since a screen's own transitions block and unblock in its name meanwhile.
            var blocker = isHeld ? ComponentLocator.Get<TapBlocker>() : ComponentLocator.GetOrNull<TapBlocker>();
            blocker?.UnblockDequeue(owner);
            if (isHeld)
                blocker?.BlockEnqueue(owner);
        });

        /// <summary>While a panel comes in, so that a double click does not also press what appears under the pointer.</summary>
        public void BlockTapsFor(float seconds) => Timers.After(seconds, owner.BlockTaps().Dispose, Clock.Unscaled).AddTo(owner);

        public Hold SuppressBackKey() => Announce(owner, isHeld => new BackButtonSuppressMessage(owner, isHeld));

        public Hold SuppressRankUp() => Announce(owner, isHeld => new PlayerRankUpSuppressMessage(owner, isHeld));

        public Hold SuppressResumeResult() => Announce(owner, isHeld => new ResumeResultSuppressMessage(owner, isHeld));

        public Hold SuppressStillNotice() => Announce(owner, isHeld => new GetStillSuppressMessage(owner, isHeld));

        public Hold SuppressNextDay() => Announce(owner, isHeld => new SuppressCheckNextDayMessage(owner, isHeld));

        /// <summary>Its end also releases the offers that an answer has held back for the screen's own presentation.</summary>
        public Hold SuppressHotdeal() => Announce(owner, isHeld => new SuppressHotdealMessage(isHeld));
    }

    static Hold Announce<T>(Component owner, Func<bool, T> message) where T : notnull =>
        new(owner, typeof(T), isHeld => Broker.Default.Publish(message(isHeld)));
}
