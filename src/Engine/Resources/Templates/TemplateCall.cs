/*
 * Finds the method that an event in a template names and wraps it in a delegate that takes the
 * live object as its first parameter. Bind picks the method by reflection, and its local Make
 * closes one of the generic makers, Plain, WithValue or WithArgument, over types known only at run
 * time. No target is bound in, so one delegate can serve many objects.
 */
namespace Dusmere.Engine;

using System;
using System.Reflection;

/// <summary>A method of an object or component of the template that an event calls.</summary>
internal sealed record TemplateCall(bool IsObject, int Index, Delegate Method)
{
    /// <summary>
    /// Makes the call as Action&lt;object&gt;, or Action&lt;object, value&gt; for events that carry a value. The method takes
    /// nothing, the value, or the argument written in the template.
    /// </summary>
    public static Delegate? Bind(Type target, string name, string? argument, Type? valueType)
    {
        MethodInfo? plain = null;
        MethodInfo? taking = null;
        foreach (var method in target.GetMethods(BindingFlags.Public | BindingFlags.Instance))
        {
            // Methods that Component itself declares cannot be called; an override in a subclass
            // counts as declared there and can.
            if (method.Name != name || method.ReturnType != typeof(void)
                || method.IsGenericMethod || method.DeclaringType == typeof(Component))
            {
                continue;
            }

            var parameters = method.GetParameters();
            if (parameters.Length == 0)
            {
                plain ??= method;
            }
            else if (parameters.Length == 1 && (argument is not null || parameters[0].ParameterType == valueType))
            {
                // With a written argument a parameter of another type fits too, as its type
                // decides how the text is read. Without one it must be exactly the event's value
                // type. The first match stays.
                taking ??= method;
            }
        }

        if (argument is not null)
        {
            if (taking is null)
            {
                return null;
            }

            var wanted = taking.GetParameters()[0].ParameterType;
            // MakeGenericMethod needs a type for TValue even when the event carries none; bool
            // only fills the place.
            return Make(nameof(WithArgument), taking, wanted, valueType ?? typeof(bool), argument, valueType is not null);
        }

        if (taking is not null)
        {
            // Without an argument, taking was only set where the parameter type equals valueType,
            // so valueType is not null here.
            return Make(nameof(WithValue), taking, valueType!);
        }

        return plain is null ? null : Make(nameof(Plain), plain, valueType ?? typeof(bool), valueType is not null);

        Delegate Make(string maker, MethodInfo method, params object[] parts)
        {
            // The types among the parts become type arguments after the target, so callers list
            // them in the maker's order.
            var types = Array.ConvertAll(Array.FindAll(parts, part => part is Type), part => (Type)part);
            object[] values = [method, .. Array.FindAll(parts, part => part is not Type)];
            var make = typeof(TemplateCall).GetMethod(maker, BindingFlags.NonPublic | BindingFlags.Static)!;
            // DoNotWrapExceptions lets the FormatException of WithArgument come out as itself, not
            // inside a TargetInvocationException.
            return (Delegate)make.MakeGenericMethod([target, .. types]).Invoke(null, BindingFlags.DoNotWrapExceptions, null, values, null)!;
        }
    }

    private static Delegate Plain<TTarget, TValue>(MethodInfo method, bool hasValue)
    {
        var call = method.CreateDelegate<Action<TTarget>>();
        return hasValue ? (object target, TValue _) => call((TTarget)target) : (object target) => call((TTarget)target);
    }

    private static Delegate WithValue<TTarget, TValue>(MethodInfo method)
    {
        var call = method.CreateDelegate<Action<TTarget, TValue>>();
        return (object target, TValue value) => call((TTarget)target, value);
    }

    private static Delegate WithArgument<TTarget, TArgument, TValue>(MethodInfo method, string text, bool hasValue)
    {
        // The text is read once, while binding: bad text fails here, and later calls pass the same
        // value.
        var argument = (ValueForm<TArgument>.Known ?? throw new FormatException($"{method.Name} cannot be called from a template."))
            .Compile(text, TemplateScope.None)(null!);
        var call = method.CreateDelegate<Action<TTarget, TArgument>>();
        return hasValue ? (object target, TValue _) => call((TTarget)target, argument) : (object target) => call((TTarget)target, argument);
    }
}
