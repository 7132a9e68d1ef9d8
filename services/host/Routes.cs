using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Korvane.Services;

/// <summary>
/// Finds the handlers: every public static method of this assembly that takes a request record and a <see cref="Call"/>, and
/// returns the response record. The request record names the route.
/// </summary>
public static class Routes
{
    static readonly Dictionary<string, Handler> Handlers = typeof(Routes).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static))
        .Where(method => method.ReturnType.IsAssignableTo(typeof(IResponse)))
        .Where(method => method.GetParameters() is [var request, var call] && IsRequest(request.ParameterType)
            && call.ParameterType == typeof(Call))
        .Select(method => new Handler(method))
        .ToDictionary(handler => PathOf(handler.RequestType));

    /// <summary>The requests that the client knows and nothing answers.</summary>
    public static IEnumerable<Type> Unhandled =>
        typeof(IRequest).Assembly.GetTypes().Where(IsRequest).Where(request => !Handlers.ContainsKey(PathOf(request)));

    internal static IEnumerable<Handler> All => Handlers.Values;

    internal static Handler? Find(string path) => Handlers.GetValueOrDefault(path);

    static bool IsRequest(Type type) => !type.IsAbstract && type.IsAssignableTo(typeof(IRequest));

    static string PathOf(Type requestType) => ((IRequest)RuntimeHelpers.GetUninitializedObject(requestType)).GetPath;

    internal sealed class Handler(MethodInfo method)
    {
        public Type RequestType { get; } = method.GetParameters()[0].ParameterType;
        public Type ResponseType => method.ReturnType;
        public bool IsAnonymous { get; } = method.IsDefined(typeof(AnonymousAttribute));

        /// <summary>From the request's JSON to the answer's.</summary>
        public byte[] Run(byte[] body, Call call)
        {
            object[] arguments = [Read(body), call];
            var response = method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null)!;
            Shares.Collect(response, call);
            call.Complete(response);
            return RecordJson.Inert.WriteBytes(response);
        }

        object Read(byte[] body)
        {
            try
            {
                return RecordJson.Inert.Read(RequestType, body);
            }
            catch (JsonException)
            {
                throw new Refusal(ErrorCodes.Malformed, $"The body is no {RequestType.Name}.");
            }
        }
    }
}
