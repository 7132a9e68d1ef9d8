namespace Pellox.Common;

/// <summary>What a screen can keep away while it is busy. Each <see cref="Hold"/> ends with the screen at the latest.</summary>
public static class Holds
{
    /// <summary>Whatever is on the device already comes sooner, and needs no sign.</summary>
    public const float SecondsWithoutASign = 1;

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

        /// <summary>
        /// While something comes from the content server. Mostly it is there within a moment, in which no tap comes between. After that, a
        /// sign says that the game waits, and the player may do something else.
        /// </summary>
        public IDisposable AwaitContent()
        {
            var waiting = new CompositeDisposable();
            waiting.Add(owner.BlockTaps());
            waiting.Add(Timers.After(SecondsWithoutASign, () =>
            {
                waiting.Clear();
                if (owner.Node.ActiveInHierarchy)
                    waiting.Add(owner.ShowWaiting());
            }, Clock.Unscaled));
            return waiting;
        }

        /// <summary>
        /// The sign that requests have, for whatever else takes longer than a moment. It counts who asks for it, so each hold has a subject
        /// of its own: an owner may wait for two things.
        /// </summary>
        public Hold ShowWaiting() => new(owner, new object(), static isHeld =>
        {
            var overlay = ComponentLocator.GetOrNull<CommonOverlayObjects>();
            if (isHeld)
                overlay?.ShowIndicatorOnly();
            else
                overlay?.HideIndicatorOnly();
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
