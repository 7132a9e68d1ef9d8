/*
 * Wraps a timeline's events as streams that emit the timeline itself, so that merged streams still
 * tell which one acted, and gathers the call orders for playing, replaying and rewinding it.
 */
namespace Pellox.Timelines;

public static class PlayableDirectorExtensions
{
    extension(Timeline director)
    {
        public Observable<Timeline> PlayedAsObservable() => director.Played.Select(_ => director);

        public Observable<Timeline> PausedAsObservable() => director.Paused.Select(_ => director);

        public Observable<Timeline> StoppedAsObservable() => director.Stopped.Select(_ => director);

        /// <summary>Emits once, a duration after subscribing, whatever the timeline does meanwhile.</summary>
        public Observable<Timeline> ReachedAsObservable() =>
            Observable.Defer(() => Observable.Timer(TimeSpan.FromSeconds(director.Duration), Timers.Scaled).Select(_ => director));

        /// <summary>Subscribing plays it anew, its stop ends the stream, and disposing earlier stops it.</summary>
        public Observable<Timeline> PlayAsStream() => Observable.Create<Timeline>(observer =>
        {
            var hasStopped = false;
            // Stopping comes before listening, or the stop of an earlier run could end this stream
            // at once.
            director.Stop();
            var listening = director.Stopped.Take(1).Subscribe(_ =>
            {
                // Set before the observer is told, since completion can dispose the stream, which
                // must not stop the timeline a second time.
                hasStopped = true;
                observer.OnNext(director);
                observer.OnCompleted();
            });
            director.Play();
            return Disposable.Create(() =>
            {
                // Listening ends first, so that the stop below emits nothing.
                listening.Dispose();
                if (!hasStopped)
                    director.Stop();
            });
        });

        public void Replay()
        {
            director.Time = 0;
            director.Play();
        }

        /// <summary>Shows the first picture and stops.</summary>
        public void Reset()
        {
            director.Time = 0;
            director.Evaluate();
            director.Stop();
        }
    }
}
